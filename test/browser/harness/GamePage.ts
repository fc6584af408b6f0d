import type { CDPSession, JSHandle, Page } from 'playwright-core';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { watchErrors } from '#tools/picture/watchErrors';
import { Screenshot } from './Screenshot';

/** A loaded machine may take long; a test that passes never waits this out. */
const PATIENCE = 180_000;
const DRAG_STEPS = 8;

/** Runs in the page. In the order in which they are drawn. */
function findShown(path: string): Node[] {
  const found: Node[] = [];
  const visit = (node: Node, parentPath: string) => {
    if (!node.active) return;
    const fullPath = `${parentPath}/${node.name}`;
    if (fullPath.endsWith(`/${path}`)) found.push(node);
    for (const child of node.children) visit(child, fullPath);
  };
  visit(window.engine.scenes.stage, '');
  return found;
}

/** Runs in the page. In CSS pixels. */
function middleOf({ worldBox: { x, y, width, height } }: Node): Point {
  const place = window.engine.view.worldToFrame({ x: x + width / 2, y: y + height / 2 });
  return { x: place.x, y: place.y };
}

const topmost = (path: string) => `(${findShown})(${JSON.stringify(path)}).at(-1)`;

/**
 * A page that runs the engine, handled as a player would. A path names a shown node and may begin anywhere in the
 * tree, such as "MessagePopup/Ok"; of several matches the topmost counts. Whatever takes a path waits for its node.
 */
export class GamePage {
  private readonly errors: string[] = [];
  private session: Promise<CDPSession> | undefined;

  constructor(
    readonly page: Page,
    private readonly touch: boolean,
  ) {
    page.setDefaultTimeout(PATIENCE);
    watchErrors(page, (message) => this.errors.push(message));
  }

  /** For a test that expects errors: those it takes do not fail it. */
  takeErrors(): string[] {
    return this.errors.splice(0);
  }

  async goto(url: string): Promise<void> {
    await this.page.goto(url);
    await this.page.waitForFunction(() => 'engine' in window);
  }

  /** On the preview page: shows something else. */
  async show(asset: string): Promise<void> {
    await this.page.evaluate((asset) => window.show({ asset }), asset);
  }

  /** Sends a notification, as a screen that is not under test would. */
  async send(notification: string): Promise<void> {
    await this.page.evaluate((name) => window.facade.sendNotification(name), notification);
  }

  /** Its `evaluate` runs a function in the page with the node. */
  async node(path: string): Promise<JSHandle<Node>> {
    return this.page.waitForFunction(topmost(path)).then(
      (handle) => handle as JSHandle<Node>,
      (cause) => Promise.reject(new Error(`No node "${path}" was shown`, { cause })),
    );
  }

  isShown(path: string): Promise<boolean> {
    return this.page.evaluate(`!!${topmost(path)}`);
  }

  async gone(path: string): Promise<void> {
    await this.page.waitForFunction(`!${topmost(path)}`);
  }

  async set(path: string, values: Partial<Node>): Promise<void> {
    await (await this.node(path)).evaluate((node, values) => void Object.assign(node, values), values as object);
  }

  /** The text of the node's label or rich text. */
  async label(path: string): Promise<string | undefined> {
    return (await this.node(path)).evaluate(({ components }) =>
      components.map((component) => Reflect.get(component, 'string')).find((text) => typeof text === 'string'),
    );
  }

  /** The middle of the node, in CSS pixels. */
  async placeOf(path: string): Promise<Point> {
    return (await this.node(path)).evaluate(middleOf);
  }

  async tap(path: string): Promise<void> {
    await this.tapAt(await this.placeOf(path));
  }

  /** Taps the first of these that is shown, and of a list its first row. Does not wait for one. */
  async tapAny(paths: readonly string[]): Promise<void> {
    const place = await this.page.evaluate<Point | undefined>(
      `${JSON.stringify(paths)}.flatMap(${findShown}).slice(0, 1).map(${middleOf})[0]`,
    );
    if (place) await this.tapAt(place);
  }

  /** @param by in CSS pixels, y downward */
  async drag(path: string, by: Point): Promise<void> {
    const from = await this.placeOf(path);
    const at = (share: number) => ({ x: from.x + by.x * share, y: from.y + by.y * share });
    await this.point('touchStart', from);
    for (let step = 1; step <= DRAG_STEPS; step++) await this.point('touchMove', at(step / DRAG_STEPS));
    await this.point('touchEnd', at(1));
    await this.frames();
  }

  /** Waits until so many further frames have run. */
  async frames(count = 2): Promise<void> {
    const last = (await this.page.evaluate(() => window.engine.frameCount)) + count;
    await this.page.waitForFunction((last) => window.engine.frameCount >= last, last);
  }

  /** What the player sees, once every change so far has been drawn. */
  async screenshot(): Promise<Screenshot> {
    await this.frames();
    const designWidth = await this.page.evaluate(() => window.engine.view.visibleSize.width);
    return Screenshot.read(await this.page.screenshot(), designWidth);
  }

  /** Takes the WebGL context away; the function it gives brings it back. */
  async loseContext(): Promise<() => Promise<unknown>> {
    const context = await this.page.evaluateHandle(() => window.engine.renderer.gl.getExtension('WEBGL_lose_context'));
    const make = (action: 'loseContext' | 'restoreContext', event: string) =>
      context.evaluate(
        (extension, { action, event }) =>
          new Promise((resolve) => {
            document.querySelector('canvas')?.addEventListener(event, resolve);
            extension?.[action]();
          }),
        { action, event },
      );
    await make('loseContext', 'webglcontextlost');
    return () => make('restoreContext', 'webglcontextrestored');
  }

  private async tapAt({ x, y }: Point): Promise<void> {
    await (this.touch ? this.page.touchscreen.tap(x, y) : this.page.mouse.click(x, y));
    await this.frames();
  }

  private async point(type: 'touchStart' | 'touchMove' | 'touchEnd', { x, y }: Point): Promise<void> {
    const { page } = this;
    if (this.touch) {
      this.session ??= page.context().newCDPSession(page);
      const touchPoints = type === 'touchEnd' ? [] : [{ x, y }];
      await (await this.session).send('Input.dispatchTouchEvent', { type, touchPoints });
    } else {
      await page.mouse.move(x, y);
      if (type !== 'touchMove') await page.mouse[type === 'touchStart' ? 'down' : 'up']();
    }
  }
}
