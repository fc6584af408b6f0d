/*
 * Announces a new season with a trophy, a headline and the player's league, over a backdrop.
 */
import {
  Backdrop,
  Caption,
  Halo,
  Headline,
  Image,
  iconPath,
  Layer,
  LightBurst,
  Panel,
  PrimaryButton,
  Surface,
  sample,
  Title,
} from '#kit';

/**
 * The league's caption and label are siblings of their tile, which spans y -290 to -90. Moving the
 * tile means moving both of them by the same amount.
 */
export default (
  <Layer>
    <Backdrop />
    <Panel name="Back" width={960} height={1040} />
    <LightBurst y={280} size={1000} />
    <Halo y={280} size={520} />
    <Image name="Trophy" src={iconPath('Trophy')} y={300} size={360} />
    <Headline name="TitleLabel" text={sample('WELCOME TO SEASON 12')} y={20} fontSize={96} width={860} height={150} />
    <Surface name="LeagueBack" skin="Tile" y={-190} width={720} height={200} />
    <Caption name="LeagueCaption" textKey="popup.seasonEnd.leagueTitle" y={-140} fontSize={40} width={660} />
    <Title name="LeagueLabel" text={sample('LEAGUE 3')} y={-216} fontSize={84} width={660} />
    <PrimaryButton name="OkButton" textKey="popup.seasonEnd.button" y={-400} width={640} />
  </Layer>
);
