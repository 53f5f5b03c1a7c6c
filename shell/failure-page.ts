const escapeHtml = (text: string): string =>
  text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

/** The address of a page that says why the start page could not be loaded. */
export function failurePage(code: number, description: string, address: string): string {
  const html = `<!doctype html>
<html lang="fa" dir="rtl">
  <meta charset="utf-8">
  <title>Bitvale</title>
  <style>
    body { margin: 0; min-height: 100vh; display: grid; place-content: center; gap: 12px;
      text-align: center; background: #0b1020; color: #f1f5f9;
      font: 18px/1.8 Vazirmatn, Tahoma, sans-serif }
    h1, p { margin: 0 }
    .address { opacity: 0.6; overflow-wrap: anywhere }
  </style>
  <h1>خطا در بارگذاری</h1>
  <p dir="ltr">${code} — ${escapeHtml(description)}</p>
  <p dir="ltr" class="address">${escapeHtml(address)}</p>
</html>`;
  return `data:text/html;charset=utf-8,${encodeURIComponent(html)}`;
}
