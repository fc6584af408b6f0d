import { Sprite } from '../../2d/Sprite';
import type { Component, ComponentType } from '../../core/Component';
import { ParticleSystem } from '../../particles/ParticleSystem';
import { TextComponent } from '../../text/TextComponent';
import type { Drawer } from './Drawer';
import { ParticleDrawer } from './ParticleDrawer';
import { SpriteDrawer } from './SpriteDrawer';
import { TextDrawer } from './TextDrawer';

const factories: ((component: Component) => Drawer | undefined)[] = [];

/** Has components of the class, and of its subclasses, drawn from the next time one is shown. */
export function registerDrawer<T extends Component>(
  Class: ComponentType<T>,
  DrawerClass: new (component: T) => Drawer,
): void {
  factories.push((component) => (component instanceof Class ? new DrawerClass(component) : undefined));
}

export function createDrawer(component: Component): Drawer | undefined {
  for (const create of factories) {
    const drawer = create(component);
    if (drawer) return drawer;
  }
}

registerDrawer(Sprite, SpriteDrawer);
registerDrawer(TextComponent, TextDrawer);
registerDrawer(ParticleSystem, ParticleDrawer);
