/** A page of the web site: its address below the site's base, and what search results show. */
export interface SitePage {
  /** Ends with "/"; empty for the start page. */
  readonly path: string;
  readonly title: string;
  readonly description: string;
  readonly h1: string;
}
