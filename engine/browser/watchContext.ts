/** In milliseconds: a browser that can restore a context has tried several times by then. */
const PATIENCE = 4000;

/** Phones take the context from a page in the background. Where it never comes back, only a new page gets another. */
export function watchContext(canvas: HTMLCanvasElement, context: WebGL2RenderingContext): void {
  let reload: ReturnType<typeof setTimeout> | undefined;
  const waitInFront = () => {
    clearTimeout(reload);
    if (context.isContextLost() && !document.hidden) reload = setTimeout(() => location.reload(), PATIENCE);
  };
  document.addEventListener('visibilitychange', waitInFront);
  canvas.addEventListener('webglcontextlost', waitInFront);
  canvas.addEventListener('webglcontextrestored', () => {
    waitInFront();
    layOut(canvas);
  });
}

/** WebKit before 2023 hides a canvas whose context was restored until it is laid out again. */
function layOut(canvas: HTMLCanvasElement): void {
  canvas.style.display = 'none';
  canvas.getBoundingClientRect();
  canvas.style.display = '';
}
