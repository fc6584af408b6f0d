/** Events of `engine.events`. */
export const EngineEvent = {
  /** Once a frame, before any component updates, with the seconds since the last frame. */
  BEFORE_UPDATE: 'before-update',
  /** Once a frame, after every component has updated and before the picture is drawn. */
  AFTER_UPDATE: 'after-update',
  /** The frame or its fit changed; canvases already have their new size. */
  CANVAS_RESIZE: 'canvas-resize',
  /** With the key's code, such as "Space". */
  KEY_DOWN: 'key-down',
  KEY_UP: 'key-up',
  /** A finger or the mouse came up, on a node or not, and the node that had its touch has been told. */
  POINTER_UP: 'pointer-up',
  /** With an error that nobody caught, in a frame, a timer, a handler or a promise. The page has logged it. */
  UNCAUGHT_ERROR: 'uncaught-error',
} as const;

/** Events of a node. Touches and the wheel travel the tree; the others stay on their node. */
export const NodeEventType = {
  TOUCH_START: 'touchstart',
  TOUCH_MOVE: 'touchmove',
  /** The touch ended inside the node that took it: a tap. */
  TOUCH_END: 'touchend',
  /** The touch ended outside that node, or was taken away from it. */
  TOUCH_CANCEL: 'touchcancel',
  MOUSE_ENTER: 'mouseenter',
  MOUSE_LEAVE: 'mouseleave',
  MOUSE_WHEEL: 'mousewheel',
  SIZE_CHANGED: 'size-changed',
  ANCHOR_CHANGED: 'anchor-changed',
  /** Position, angles or scale. */
  TRANSFORM_CHANGED: 'transform-changed',
  /** A child was added, removed, moved in the order, shown or hidden. */
  CHILDREN_CHANGED: 'children-changed',
  /** The node has been added to another parent. */
  PARENT_CHANGED: 'parent-changed',
  /** The text of the node's label or rich text has changed. */
  STRING_UPDATE: 'stringUpdate',
} as const;

export const TOUCH_EVENTS = [
  NodeEventType.TOUCH_START,
  NodeEventType.TOUCH_MOVE,
  NodeEventType.TOUCH_END,
  NodeEventType.TOUCH_CANCEL,
] as const;
