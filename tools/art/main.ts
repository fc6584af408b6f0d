/*
 * Runs the art build once and prints what it drew.
 */
import { ArtCache } from './ArtCache';
import { buildArt } from './buildArt';

const drawn = await buildArt(new ArtCache());
console.log(drawn.length > 0 ? `Drew ${drawn.join(', ')}` : 'The art is up to date');
