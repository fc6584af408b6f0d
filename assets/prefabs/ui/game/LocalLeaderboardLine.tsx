/** Loaded with the common assets, but no screen shows it. */
export default <node />;
