/**
 * This script is written into the top of the page's head, before anything that names an address. A
 * screen deep below the site's base may get the start page from the offline cache; its relative
 * addresses must still mean the base.
 */
import { isServedOverHttp, siteBasePath } from '../kit/site-base.ts';

if (isServedOverHttp()) {
  const base = document.createElement('base');
  base.href = window.location.origin + siteBasePath();
  document.head.prepend(base);
}
