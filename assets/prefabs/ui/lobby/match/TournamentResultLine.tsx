import { ResultLine } from './resultLine';

export default <ResultLine height={190} />;
