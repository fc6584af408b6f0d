import { Tweens } from '../animation/Tweens';
import { AssetBundle } from '../assets/AssetBundle';
import type { AssetSource } from '../assets/AssetSource';
import { Library, LibrarySource } from '../assets/LibrarySource';
import { AudioPlayer } from '../audio/AudioPlayer';
import { Input } from '../input/Input';
import { Physics } from '../physics/Physics';
import type { Clock } from './Clock';
import { Change, changedNodes, clearChanges } from './changes';
import { Emitter } from './Emitter';
import { EngineEvent } from './events';
import { shielded, throwFaults } from './faults';
import type { Host, Renderer } from './Host';
import { Scenes } from './Scenes';
import { scheduler } from './Scheduler';
import { View } from './View';

/** The engine's services and its frame. `boot` comes before all else; booting again starts from nothing. */
export class Engine {
  host!: Host;
  /** Emits the names of `EngineEvent`. */
  events!: Emitter;
  view!: View;
  assets!: AssetBundle;
  scenes!: Scenes;
  input!: Input;
  tweens!: Tweens;
  audio!: AudioPlayer;
  physics!: Physics;
  renderer: Renderer | undefined;
  /** Frames begun since boot. */
  frameCount = 0;
  private lastFrameTime = 0;

  get clock(): Clock {
    return this.host.clock;
  }

  boot(host: Host, sources: readonly AssetSource[] = []): void {
    this.scenes?.stage.destroy();
    clearChanges();
    this.host = host;
    this.renderer = undefined;
    this.events = new Emitter();
    this.view = new View(host.frameSize, () => this.resized());
    this.physics = new Physics();
    const libraries = new LibrarySource({
      [Library.RENDERER_3D]: () => this.renderer?.load3D?.(),
      [Library.PHYSICS]: () => this.physics.load(),
    });
    this.assets = new AssetBundle(host, [...sources, libraries]);
    this.scenes = new Scenes(this.assets);
    this.input = new Input(this.scenes.stage, this.events);
    this.tweens = new Tweens(host.clock);
    this.audio = new AudioPlayer(host.clock, host.audioOutput);
    this.frameCount = 0;
    this.lastFrameTime = host.clock.now();
  }

  random(): number {
    return this.host.random();
  }

  /**
   * One frame, called by the host 60 times a second. Time without frames counts in full at the next one.
   * A tween, component or listener that throws stops neither the others nor the picture; the frame throws at its end.
   */
  frame(): void {
    const now = this.clock.now();
    const seconds = (now - this.lastFrameTime) / 1000;
    this.lastFrameTime = now;
    this.frameCount++;
    this.tweens.update(now);
    this.events.emitShielded(EngineEvent.BEFORE_UPDATE, seconds);
    scheduler.runFrame(seconds);
    shielded(() => this.physics.update(seconds));
    this.events.emitShielded(EngineEvent.AFTER_UPDATE, seconds);
    if (changedNodes.length > 0) shielded(() => this.renderer?.render(changedNodes));
    clearChanges();
    throwFaults();
  }

  /** Asks for a picture although no node has changed, with everything in it placed anew. */
  requestRender(): void {
    this.scenes.stage.invalidate(Change.TRANSFORM);
  }

  private resized(): void {
    this.requestRender();
    this.scenes.stage.emit(EngineEvent.CANVAS_RESIZE);
    this.events.emit(EngineEvent.CANVAS_RESIZE);
  }
}

export const engine = new Engine();
