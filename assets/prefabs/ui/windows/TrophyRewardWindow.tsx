/*
 * Lays out the trophy popup from top to bottom: competition title, season row, trophy, place, team
 * row, rewards and the OK button. The sample texts and icons fill named nodes, so the names are
 * what identifies the parts that vary.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import {
  FitText,
  Flag,
  Halo,
  Headline,
  Image,
  LeagueIcon,
  LightBurst,
  PrimaryButton,
  RewardRow,
  Row,
  sample,
  TeamLogo,
  TextLooks,
  Title,
  WindowFrame,
} from '#kit';

/**
 * The two Row elements space their children themselves, which is why those have no x. The long
 * names use FitText with a cap: in the team row 96 for the emblem, 18 spacing and at most 640 for
 * the name make 754, within the 860 of the headline.
 */
export default (
  <WindowFrame height={1440}>
    <LightBurst y={230} size={900} />
    <Halo y={230} size={520} />
    <Title name="TitleLabel" text={sample('EUROPEAN LEAGUE')} y={628} width={860} />
    <Row name="Season" y={536} height={72} spacing={18}>
      <LeagueIcon />
      <FitText name="SeasonLabel" look={TextLooks.caption} text={sample('SEASON 12')} fontSize={48} maxWidth={560} />
      {/* Empty, since a trophy without a region leaves it as it is. */}
      <Flag src={undefined} size={60} />
    </Row>
    <Image name="Trophy" src={AssetsNames.getPlayerSeasonTrophyIcon(1, 1)} y={250} width={330} height={440} />
    <Headline name="PlaceLabel" text={sample('1ST PLACE')} y={-56} fontSize={124} width={860} />
    <Row name="Team" y={-186} height={96} spacing={18}>
      <node name="Emblem" width={96} height={96}>
        <TeamLogo name="TeamAvatar" size={96} />
      </node>
      <FitText name="NameLabel" text={sample('NORTH STAR')} fontSize={54} maxWidth={640} />
    </Row>
    <RewardRow y={-380} groups={['XP', 'Energy', 'Gold']} preview={{ XP: '+200', Energy: '+50', Gold: '+500' }} />
    <PrimaryButton
      name="OkButton"
      textKey="popup.trophyReward.buttonOk"
      y={-600}
      width={640}
      press={{ enableAutoGray: true }}
    />
  </WindowFrame>
);
