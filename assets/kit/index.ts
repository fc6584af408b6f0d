/**
 * The parts that give every screen one look; the kit page (`npm run picture -- scenes/dev/KitScene`) shows them all.
 * Each takes the settings of a node and further children. Parts lay out their insides around a centred anchor.
 */
export * from './buttons';
export * from './controls';
export * from './EmptyNote';
export * from './InputField';
export * from './identity';
export * from './indicators';
export * from './layout';
export * from './pictures';
export * from './RewardRow';
export * from './ranking';
export * from './sample';
export * from './signInButtons';
export * from './stadium';
export * from './surfaces';
export * from './text';
export * from './theme';
export * from './WindowFrame';
