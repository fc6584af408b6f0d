import { ResultLine } from './resultLine';

/** The lists of the group screen have no spacing: every line brings its own gap. */
export default <ResultLine height={210} />;
