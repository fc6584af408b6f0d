/*
 * Builds the window of the team wizard and registers its mediator. The wizard's scenario sends for
 * it once the assets are loaded, and then waits. The starting values come from the player's own
 * team when he edits it, and from random or default values when he creates one.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { TeamEditMode } from '#game/constants/team/TeamEditMode';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { wizardPrice } from '#game/controller/team/prices';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { TeamColors } from '#game/model/team/TeamColors';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';
import type { TeamCreationLogoVO } from '#game/model/team/vo/TeamCreationLogoVO';
import type { TeamCreationWindowVO } from '#game/model/team/vo/TeamCreationWindowVO';
import { RandomUtils } from '#game/utils/RandomUtils';
import { TeamCreationWindowMediator } from '#game/view/mediators/team/TeamCreationWindowMediator';
import { TeamCreationWindowViewLogic } from '#game/view/vl/team/creation/TeamCreationWindowViewLogic';
import { WIZARD_PREFABS } from './wizardAssets';

export class CreateTeamCreationWindowCommand extends SimpleCommand {
  execute(): void {
    // Without its prefabs the wizard closes at once, which gives back the screen that it was opened from.
    if (!WIZARD_PREFABS.every((path) => BundleAssetsLoader.getPrefab(path))) {
      // The scenario is paused on the notification that brought us here, so continuing it by name
      // runs its closing steps.
      this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.TEAM_CREATION);
      return;
    }
    const node = BundleAssetsLoader.instantiate(AssetsNames.TEAM_CREATION_WINDOW);
    const view = new TeamCreationWindowViewLogic(node, this.createData());
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new TeamCreationWindowMediator(view));
  }

  private createData(): TeamCreationWindowVO {
    const teams = this.facade.retrieveProxy(TeamProxy);
    // The own team is looked up for an edit only. If there is none, the fields below fall back to
    // the same defaults as for a new team.
    const team = teams.teamEditMode === TeamEditMode.UPDATE ? teams.getMyTeam() : undefined;
    const { price, affordable } = wizardPrice();
    // The fallbacks use ??, so a stored 0 or false is kept: a level limit of 0 stays 0 and does
    // not become null. The uniform's colours are copied into a new array, so a change to that
    // array leaves the team and DEFAULT_INDICES as they were. The starting league is given for a
    // new team only.
    return {
      mode: teams.teamEditMode,
      priceGold: price,
      priceAffordable: affordable,
      logoColors: TeamColors.LIST,
      uniformColors: TeamColors.LIST,
      defaultLogo: team?.avatar?.createDefaultLogo() ?? createRandomLogo(),
      defaultUniformType: team?.uniform ?? RandomUtils.getRandomNumber(1, TeamColors.VARIANTS_UNIFORM),
      defaultUniformColors: [...(team?.colors ?? TeamColors.DEFAULT_INDICES)],
      defaultName: team?.name ?? null,
      defaultDescription: team?.description ?? null,
      defaultLevelLimit: team?.selectedLevelLimit ?? null,
      defaultAccessLimited: team?.accessLimited ?? false,
      maxNameLength: teams.teamCreationMaxNameLength,
      maxDescriptionLength: teams.teamCreationMaxDescriptionLength,
      startLeague: team ? null : teams.teamCreationStartLeague,
    };
  }
}

/** Its colours all differ, so that each of its parts shows. */
function createRandomLogo(): TeamCreationLogoVO {
  const logo = TeamAvatarVO.generateRandomAvatar().createDefaultLogo();
  // Positions in the colour list are drawn, not colours. For a list of 10 and a logo of 3 colours,
  // that gives three different numbers from 0 to 9.
  logo.colors = RandomUtils.getRandomUniqueItems([...TeamColors.LIST.keys()], logo.colors.length);
  return logo;
}
