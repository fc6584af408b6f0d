/** For functions that run in a page which shows its engine: any but a production build without the debug setting. */
interface Window {
  engine: import('#engine/core/Engine').Engine & { renderer: import('#engine/renderer/PixiRenderer').PixiRenderer };
  facade: import('#engine/framework/Facade').Facade;
}
