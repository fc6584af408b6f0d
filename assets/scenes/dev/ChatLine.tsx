/*
 * A chat entry: rich, left-aligned text in a list row with padding.
 */
import { Layout } from '#engine/ui/Layout';
import { BodyText, ListRow } from '#kit';

export default (
  <ListRow name="ChatLine" width={916}>
    <Layout paddingTop={20} paddingBottom={26} />
    <BodyText rich x={-426} width={852} align="left" />
  </ListRow>
);
