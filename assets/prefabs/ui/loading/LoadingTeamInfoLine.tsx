/*
 * A member line sized to the width of the team's member list.
 */
import { MemberLine } from '../team/memberLine';
import { MEMBER_LIST_WIDTH } from '../team/teamInfo';

export default <MemberLine width={MEMBER_LIST_WIDTH} nameWidth={460} />;
