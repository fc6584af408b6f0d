/** "200" is the first two hundred, "41-60" a range, and "3,17,41-60" a list. */
export function readSeeds(text = '6'): number[] {
  const parts = /^\d+$/.test(text) ? [`1-${text}`] : text.split(',');
  return parts.flatMap((part) => {
    const [first, last = first] = part.split('-').map(Number);
    return Array.from({ length: last - first + 1 }, (_, index) => first + index);
  });
}
