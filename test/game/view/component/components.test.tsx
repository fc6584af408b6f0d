/*
 * Checks small layout and display components one by one: picture choice, label width, expansion
 * toward a canvas edge, safe-area insets, sliding bars and a modified scroll view. Most tests
 * mount a small tree, change a property or the size of the view, and compare positions in canvas
 * units. The tests of the bars share `screen`, whose nodes are placed by widgets, so their
 * expected numbers follow from the height of 1920 with the origin in the middle.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { Canvas } from '#engine/2d/Canvas';
import { Sprite } from '#engine/2d/Sprite';
import { engine } from '#engine/core/Engine';
import { HeadlessHost } from '#engine/headless/HeadlessHost';
import { Prefab } from '#engine/prefab/Prefab';
import { componentAt, nodeAt, picture } from '#engine/prefab/refs';
import { Label } from '#engine/text/Label';
import { Widget } from '#engine/ui/Widget';
import { LabelWidthOverflowComponent } from '#game/view/component/LabelWidthOverflowComponent';
import { LayoutAnchor, ModifiedScrollComponent } from '#game/view/component/ModifiedScrollComponent';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { AlignmentTarget, NodeExpanderComponent } from '#game/view/component/NodeExpanderComponent';
import { SafeWidget } from '#game/view/component/SafeWidget';
import { SaveAreaComponent } from '#game/view/component/SaveAreaComponent';
import { SlideDirection, SlidingUIComponent } from '#game/view/component/SlidingUIComponent';
import { advance, bootEngine, canvas, centerOf, mount, mountLoaded } from '#test/support/engine';

beforeEach(() => void bootEngine());

it('MultiSpriteComponent shows the entry of the prefab, and clamps later ones', async () => {
  const paths = ['textures/ui/Row', 'textures/ui/RowHot', 'textures/ui/Tile'];
  const node = await mountLoaded(
    <node>
      <Sprite />
      <MultiSpriteComponent selectedSprite={1} sprites={paths.map(picture)} />
    </node>,
  );
  const multi = node.requireComponent(MultiSpriteComponent);
  // Pairs the stored index with the index of the frame really shown, so the two cannot drift apart
  // unnoticed.
  const shown = () => [multi.selectedSprite, multi.sprites.indexOf(node.requireComponent(Sprite).spriteFrame)];
  expect(shown()).toEqual([1, 1]);
  multi.selectedSprite = 9;
  expect(shown()).toEqual([2, 2]);
  for (const index of [-1, Number.NaN, undefined]) {
    // Starting from 2 each time makes sure that the 0 comes from the bad value and not from the
    // round before.
    multi.selectedSprite = 2;
    multi.selectedSprite = index as number;
    expect(shown()).toEqual([0, 0]);
  }
});

it('LabelWidthOverflowComponent lets a label grow to the limit, shrink there, and come back', () => {
  const node = mount(
    <node>
      <LabelWidthOverflowComponent maxWidth={100} />
      <Label fontSize={20} />
    </node>,
  );
  const label = node.requireComponent(Label);
  // A character takes 10 at size 20, so three give 30. The long text has 20 characters and would
  // need 200, so at the limit of 100 the font is halved to 10. The last text shows that the full
  // size returns.
  const shapes = ['Ada', 'Ada of the Valley XI', 'Bob'].map((text) => {
    label.string = text;
    return [node.width, label.layout.runs[0].font.size];
  });
  expect(shapes).toEqual([
    [30, 20],
    [100, 10],
    [30, 20],
  ]);
});

// The canvas becomes 2400 high and reaches from -1200 to 1200. Toward the bottom the node spans
// from 152 above that edge to 38 below the centre; toward the top it is the mirror image. An
// offset of 5000 would turn the height negative, so it collapses to nothing at 38. With no target
// the node keeps its height of 100, of which a quarter lies below the anchor.
it.each([
  [AlignmentTarget.BOTTOM, 152, [-1200 + 152, -38]],
  [AlignmentTarget.TOP, 152, [38, 1200 - 152]],
  [AlignmentTarget.TOP, 5000, [38, 38]],
  [AlignmentTarget.NONE, 152, [-25, 75]],
])('NodeExpanderComponent toward %d with an offset of %d follows a resize', (alignmentTarget, offset, span) => {
  // Fitting by width alone lets the taller frame add canvas height instead of scaling the content.
  canvas().requireComponent(Canvas).setFit(true, false);
  const node = mount(
    <node height={100} anchorY={0.25}>
      <NodeExpanderComponent alignmentTarget={alignmentTarget} alignmentOffset={offset} centerOffset={38} />
    </node>,
  );
  advance();
  engine.view.setFrameSize({ width: 1080, height: 2400 });
  // The lower edge is taken from the box, because the anchor is not at the bottom of the node.
  expect([node.y + node.box.y, node.y + node.box.y + node.height]).toEqual(span);
});

describe('the bars of a screen', () => {
  function screen() {
    const node = mount(
      <node height={1920}>
        <SaveAreaComponent
          saveAreaAffectedWidgets={['Top', 'Bottom', 'Middle'].map((name) => componentAt(name, Widget))}
        />
        <SlidingUIComponent topUI={[nodeAt('Top')]} bottomUI={[nodeAt('Bottom')]} />
        <node name="Top">
          <Widget top={10} />
        </node>
        <node name="Bottom">
          <Widget bottom={0} />
        </node>
        <node name="Middle">
          <Widget centerY={0} />
        </node>
      </node>,
    );
    // The bars have no height of their own, so at rest they stand at 960 - 10 = 950, at -960 and
    // at 0.
    return { node, places: () => node.children.map(({ y }) => Math.round(y)) };
  }

  it('keep clear of the insets, in canvas units and anew at each call', () => {
    // This boot replaces the one from `beforeEach` and has to come before the mount, so that the
    // tree belongs to the small frame.
    bootEngine({ frameSize: { width: 360, height: 640 } });
    const { node, places } = screen();
    node.requireComponent(SaveAreaComponent).setSaveArea(20, 10);
    // A frame of 360 for a canvas of 1080 makes one frame unit three canvas units. The insets
    // become 60 and 30: 950 - 60 = 890 and -960 + 30 = -930. The middle widget is tied to neither
    // edge and stays.
    expect(places()).toEqual([890, -930, 0]);
    node.requireComponent(SaveAreaComponent).setSaveArea(20, 10);
    // The insets are added to the current margins, so a second call moves the bars again by 60 and
    // 30. A caller that wants them applied once must call once.
    expect(places()).toEqual([830, -900, 0]);
  });

  it('are joined by a window, whose safe widgets alone keep clear of the insets', () => {
    bootEngine({ frameSize: { width: 360, height: 640 } });
    const { node } = screen();
    node.requireComponent(SaveAreaComponent).setSaveArea(20, 10);
    const window = new Prefab(
      <node height={1920}>
        {[<SafeWidget top={10} />, <SafeWidget bottom={0} />, <Widget top={10} />].map((widget) => (
          <node>{widget}</node>
        ))}
      </node>,
    ).instantiate();
    // The window joins after the insets were set, and its safe widgets must still take them into
    // account. The plain widget stays at 950.
    node.addChild(window);
    expect(window.children.map(({ y }) => Math.round(y))).toEqual([890, -930, 950]);
  });

  it('slide in undisturbed by a resize, and are then held by their widgets again', () => {
    const { node, places } = screen();
    const sliding = node.requireComponent(SlidingUIComponent);
    sliding.prepareUI(SlideDirection.IN);
    // Each bar starts one full height of 1920 beyond its place: 950 + 1920 and -960 - 1920.
    expect(places()).toEqual([2870, -2880, 0]);
    sliding.slideUI(SlideDirection.IN);
    advance(500);
    node.height = 2000;
    // Halfway through, the bars have covered 960 of the 1920. The widgets must not act on the new
    // height yet, or they would pull the bars to their final places at once.
    expect(places()).toEqual([1910, -1920, 0]);
    advance(510);
    // The slide is over and the widgets hold again, now for a height of 2000: 1000 - 10 and -1000.
    expect(places()).toEqual([990, -1000, 0]);
    sliding.slideUI(SlideDirection.OUT);
    advance(1010);
    // The way out uses the current height: 990 + 2000 and -1000 - 2000.
    expect(places()).toEqual([2990, -3000, 0]);
  });

  // The first wait turns the bars round in mid-slide, the second after they have arrived.
  it.each([500, 1010])('stay out through a resize when sent away %i ms after they began to slide in', (wait) => {
    const { node, places } = screen();
    const sliding = node.requireComponent(SlidingUIComponent);
    sliding.prepareUI(SlideDirection.IN);
    sliding.slideUI(SlideDirection.IN);
    advance(wait);
    sliding.slideUI(SlideDirection.OUT);
    advance(1010);
    node.height = 2000;
    const [top, bottom] = places();
    // The edges of the resized screen are only 1000 from its centre, so more than 2000 is well
    // outside.
    expect(Math.min(top, -bottom)).toBeGreaterThan(node.height);
    sliding.slideUI(SlideDirection.IN);
    advance(1010);
    expect(places()).toEqual([990, -1000, 0]);
  });
});

describe('ModifiedScrollComponent', () => {
  function list(settings: Partial<ModifiedScrollComponent>, height: number) {
    const node = mount(
      <node width={600} height={1000} anchorY={0}>
        <ModifiedScrollComponent content={nodeAt('Content')} {...settings} />
        <node name="Content" width={400} height={height} anchorY={0} />
      </node>,
    );
    advance();
    return node;
  }

  it.each([
    [LayoutAnchor.BOTTOM, 0],
    [LayoutAnchor.TOP, 700],
  ])('with anchor %d puts small content at the left edge and at y %d', (layoutAnchor, y) => {
    // The view is 600 wide and the content 400, so its centre lies at -300 + 200 = -100. For the
    // top anchor, 1000 - 300 = 700.
    expect(list({ layoutAnchor }, 300).require('Content')).toMatchObject({ x: -100, y });
  });

  it('rests at its anchor when a scrolled list has become short', () => {
    const node = list({}, 5000);
    // With the anchor at its top, the y of the content is its upper edge, and the expected 1000 is
    // the top of the view.
    const content = Object.assign(node.require('Content'), { anchorY: 1 });
    node.requireComponent(ModifiedScrollComponent).scrollToBottom();
    content.y = 400;
    content.height = 300;
    advance();
    expect(content.y).toBe(1000);
  });

  it.each([
    ['windows', 'Mozilla/5.0 Chrome/140', -240],
    ['macos', 'Mozilla/5.0 Firefox/140', -240],
    ['windows', 'Mozilla/5.0 Firefox/140', -240],
  ] as const)('on %s in "%s" moves by %d a notch', (os, userAgent, y) => {
    // Only the system and the user agent differ from the default device.
    bootEngine({ device: { ...new HeadlessHost().device, os, userAgent } });
    const node = list({ scrollWheelSensitivity: 2 }, 5000);
    engine.input.wheel(centerOf(node), 120);
    // A wheel delta of 120 at a sensitivity of 2 gives 240, the same for each pair of system and
    // browser.
    expect(node.require('Content').y).toBeCloseTo(y);
  });
});
