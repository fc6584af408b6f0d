import { RuledHeading } from './parts';

export default <RuledHeading text="TOMORROW" />;
