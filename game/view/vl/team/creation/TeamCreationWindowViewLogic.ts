/*
 * Runs the wizard: it owns the three screens, shows the one at index, and keeps the navigator and
 * the Next button in step with it. A tap on Next does not change the screen; it sends
 * NEXT_CLICKED, and the owner calls proceedToNextScreen to go on or showInfoScreenStringsError to
 * refuse the texts. On the last screen the tap sends COMPLETED with the gathered result instead.
 * Back needs no such consent and steps back at once, or sends CLOSE_CLICKED from the first screen.
 */
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { TeamEditMode } from '#game/constants/team/TeamEditMode';
import { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';
import type { TeamCreationResultVO } from '#game/model/team/vo/TeamCreationResultVO';
import type { TeamCreationWindowVO } from '#game/model/team/vo/TeamCreationWindowVO';
import type { TeamPriceVO } from '#game/model/team/vo/TeamPriceVO';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { Colors } from '#game/view/Colors';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { TeamCreationInfoScreenViewLogic } from './TeamCreationInfoScreenViewLogic';
import { TeamCreationLogoScreenViewLogic } from './TeamCreationLogoScreenViewLogic';
import { TeamCreationNavigatorViewLogic } from './TeamCreationNavigatorViewLogic';
import { TeamCreationScreenViewLogic } from './TeamCreationScreenViewLogic';
import { TeamCreationUniformScreenViewLogic } from './TeamCreationUniformScreenViewLogic';

/** The team wizard: texts, emblem and uniform, one screen at a time. It moves forward only when told to. */
export class TeamCreationWindowViewLogic extends ViewLogic {
  static readonly CLOSE_CLICKED = 'closeClicked';
  /** Comes with the index of the screen that shows. */
  static readonly NEXT_CLICKED = eventName<number>('nextClicked');
  static readonly COMPLETED = eventName<TeamCreationResultVO>('completed');

  private readonly navigator = new TeamCreationNavigatorViewLogic(this.viewData.require('Navigator'));
  private readonly nextButton = this.viewData.requireComponent(ButtonAnimatedComponent, 'NextButton');
  /** A price wears it to stay legible when it turns red; a word goes without, like those of the other buttons. */
  private readonly priceOutline = this.viewData.requireComponent(Label, 'NextButton/Layout/Label').outlineWidth;
  private readonly infoScreen: TeamCreationInfoScreenViewLogic;
  private readonly logoScreen: TeamCreationLogoScreenViewLogic;
  private readonly uniformScreen: TeamCreationUniformScreenViewLogic;
  private index = 0;

  constructor(
    node: Node,
    private readonly data: TeamCreationWindowVO,
  ) {
    super(node);
    this.infoScreen = new TeamCreationInfoScreenViewLogic(node.require('InfoScreen'), data);
    this.logoScreen = new TeamCreationLogoScreenViewLogic(node.require('LogoScreen'), data);
    this.uniformScreen = new TeamCreationUniformScreenViewLogic(node.require('UniformScreen'), data);
    // Only the first screen overrides readyToContinue, so it is the only one to listen to.
    this.infoScreen.addEventListener(TeamCreationScreenViewLogic.READY_STATE_UPDATED, this.updateNextButton, this);
    this.onTap('BackButton', this.onBackClicked);
    this.onTap('NextButton', this.onNextClicked);
    // Draws the button for the first time. It comes after the three screens exist, because the
    // screens getter reads them all.
    this.showScreen(0);
  }

  setPrice({ price, affordable }: TeamPriceVO): void {
    // Writes into the data object given to the constructor, so whoever else holds that object sees
    // the new price too.
    this.data.priceGold = price;
    this.data.priceAffordable = affordable;
    this.updateNextButton();
  }

  createResult(): TeamCreationResultVO {
    // Reads the three screens whichever of them shows, as hidden screens keep their state.
    const { name, description, levelLimit, accessLimited } = this.infoScreen;
    const { pattern: uniformPattern, colors: uniformColors } = this.uniformScreen;
    return {
      name,
      description,
      levelLimit,
      accessLimited,
      logo: TeamAvatarVO.fromLogo(this.logoScreen.logo),
      uniformPattern,
      uniformColors,
    };
  }

  proceedToNextScreen(): void {
    if (this.isOnLastScreen) return;
    // The next screen gets what it needs before it shows: the emblem screen the name, the uniform
    // screen the emblem's colours. The early return leaves just these two cases. The name is
    // passed again on each way forward, while the uniform screen takes the colours once.
    if (this.screen === this.infoScreen) this.logoScreen.setData(this.infoScreen.name);
    else this.uniformScreen.setColors(this.logoScreen.logo.colors);
    this.showScreen(this.index + 1);
  }

  showInfoScreenStringsError(): void {
    // Next goes grey through READY_STATE_UPDATED if the first screen is the one showing. The call
    // does not switch screens.
    this.infoScreen.showStringsError();
  }

  private get screens(): TeamCreationScreenViewLogic[] {
    return [this.infoScreen, this.logoScreen, this.uniformScreen];
  }

  private get screen(): TeamCreationScreenViewLogic {
    return this.screens[this.index];
  }

  private get isOnLastScreen(): boolean {
    return this.index === this.screens.length - 1;
  }

  private showScreen(index: number): void {
    // Set first, because the screen getter and the button update below depend on it.
    this.index = index;
    this.navigator.setStep(index);
    for (const screen of this.screens) screen.setActive(screen === this.screen);
    this.updateNextButton();
  }

  private updateNextButton(): void {
    const { priceGold, priceAffordable } = this.data;
    const { node } = this.nextButton;
    // On the last screen a price of 500 that is not affordable shows a red 500 with outline and
    // icon. A price of 0 shows the word for Create or Update instead. Affordability only colours
    // the label and does not disable the button.
    const showsPrice = this.isOnLastScreen && priceGold > 0;
    const label = setLabel(
      node,
      'Layout/Label',
      showsPrice ? priceGold : I18n.get(`popup.teamCreation.button${this.action}`),
    );
    label.node.color = showsPrice && !priceAffordable ? Colors.LABEL_RED : Colors.LABEL_NORMAL;
    // priceOutline is read while the fields are set up, before this line first clears the outline.
    // Read any later, it would be 0.
    label.outlineWidth = showsPrice ? this.priceOutline : 0;
    node.require('Layout/Icon').active = showsPrice;
    this.nextButton.interactable = this.screen.readyToContinue;
  }

  /**
   * Completes the text key, so "Next" leads to popup.teamCreation.buttonNext.
   */
  private get action(): 'Next' | 'Update' | 'Create' {
    if (!this.isOnLastScreen) return 'Next';
    return this.data.mode === TeamEditMode.UPDATE ? 'Update' : 'Create';
  }

  private onBackClicked(): void {
    if (this.index > 0) this.showScreen(this.index - 1);
    else this.dispatchEvent(new Event(TeamCreationWindowViewLogic.CLOSE_CLICKED));
  }

  private onNextClicked(): void {
    if (!this.nextButton.interactable) return;
    // COMPLETED carries a snapshot taken at the tap; later edits do not reach it.
    if (this.isOnLastScreen) this.dispatchEvent(new Event(TeamCreationWindowViewLogic.COMPLETED, this.createResult()));
    else this.dispatchEvent(new Event(TeamCreationWindowViewLogic.NEXT_CLICKED, this.index));
  }
}
