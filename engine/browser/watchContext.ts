/** In milliseconds: a browser that can restore a context has tried several times by then. */
const PATIENCE = 4000;

/** Phones take the context from a page in the background. Where it never comes back, only a new page gets another. */
export function watchContext(canvas: HTMLCanvasElement, context: WebGL2RenderingContext): void {
  let reload: ReturnType<typeof setTimeout> | undefined;
  const wait = () => {
    clearTimeout(reload);
    // Without a connection the browser would put its own error page in the game's place.
    const mayReload = !document.hidden && navigator.onLine;
    if (context.isContextLost() && mayReload) reload = setTimeout(() => location.reload(), PATIENCE);
  };
  document.addEventListener('visibilitychange', wait);
  window.addEventListener('online', wait);
  window.addEventListener('offline', wait);
  canvas.addEventListener('webglcontextlost', wait);
  canvas.addEventListener('webglcontextrestored', () => {
    wait();
    layOut(canvas);
  });
}

/** WebKit before 2023 hides a canvas whose context was restored until it is laid out again. */
function layOut(canvas: HTMLCanvasElement): void {
  canvas.style.display = 'none';
  canvas.getBoundingClientRect();
  canvas.style.display = '';
}
