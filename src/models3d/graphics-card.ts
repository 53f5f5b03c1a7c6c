/** The names of renderers that use the processor because there is no graphics card. */
const SOFTWARE = /swiftshader|llvmpipe|software|microsoft basic/i;

/** Whether the processor does the drawing, at only a few frames a second. */
export function isSoftwareRenderer(
  context: WebGL2RenderingContext | WebGLRenderingContext,
): boolean {
  try {
    const names = context.getExtension('WEBGL_debug_renderer_info');
    return (
      names !== null && SOFTWARE.test(`${context.getParameter(names.UNMASKED_RENDERER_WEBGL)}`)
    );
  } catch {
    return false;
  }
}

/** Whether this device can draw 3D without taking the processor from the page. */
export function hasGraphicsCard(): boolean {
  const context = document.createElement('canvas').getContext('webgl2');
  if (!context) return false;
  const software = isSoftwareRenderer(context);
  // Browsers allow a page only some contexts at a time.
  context.getExtension('WEBGL_lose_context')?.loseContext();
  return !software;
}
