/*
 * Picks the drawer for a component. Each registration adds a factory to one list while the module
 * loads, and `createDrawer` asks them in that order until one answers.
 */
import { Spotlight } from '../../2d/Spotlight';
import { Sprite } from '../../2d/Sprite';
import { Figure3D } from '../../3d/Figure3D';
import type { Component, ComponentType } from '../../core/Component';
import { ParticleSystem } from '../../particles/ParticleSystem';
import { TextComponent } from '../../text/TextComponent';
import type { FrameMesh } from '../FrameMesh';
import type { Drawer } from './Drawer';
import { FigureDrawer } from './FigureDrawer';
import { ParticleDrawer } from './ParticleDrawer';
import { SpotlightDrawer } from './SpotlightDrawer';
import { SpriteDrawer } from './SpriteDrawer';
import { TextDrawer } from './TextDrawer';

const factories: ((component: Component, mirror: FrameMesh) => Drawer | undefined)[] = [];

/** Has components of the class, and of its subclasses, drawn from the next time one is shown. */
function registerDrawer<T extends Component>(
  Class: ComponentType<T>,
  DrawerClass: new (component: T, mirror: FrameMesh) => Drawer,
): void {
  factories.push((component, mirror) => (component instanceof Class ? new DrawerClass(component, mirror) : undefined));
}

/**
 * Gives undefined for a component that no registered class covers, so the caller must cope with
 * having nothing to draw.
 */
export function createDrawer(component: Component, mirror: FrameMesh): Drawer | undefined {
  for (const create of factories) {
    const drawer = create(component, mirror);
    if (drawer) return drawer;
  }
}

// The first match wins, so a subclass that needs a drawer of its own must be registered before its
// base class. All are offered the mirror, but only `SpriteDrawer` takes it.
registerDrawer(Sprite, SpriteDrawer);
registerDrawer(TextComponent, TextDrawer);
registerDrawer(Figure3D, FigureDrawer);
registerDrawer(ParticleSystem, ParticleDrawer);
registerDrawer(Spotlight, SpotlightDrawer);
