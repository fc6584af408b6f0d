/** Emitted on a scroll view's node, with the scroll view. */
export const ScrollEvent = {
  /** A finger or the wheel has begun to move the content. */
  BEGAN: 'scroll-began',
  /** The scroll view has moved the content, for whatever reason. */
  SCROLLING: 'scrolling',
  /** The content has come to rest by itself, after a drag, the wheel or a timed scroll. */
  ENDED: 'scroll-ended',
  /** The player has scrolled to that end, or pulls at it. Once each time; code that scrolls sends neither. */
  TO_TOP: 'scroll-to-top',
  TO_BOTTOM: 'scroll-to-bottom',
} as const;
