/*
 * Collects the team's texts, level limit and access setting, and tells when they are complete
 * enough to go on. The constructor fills the fields from the window data before it attaches its
 * listeners. From then on edits and the "no limits" toggle end in setError, which sends
 * READY_STATE_UPDATED so that the owner asks readyToContinue again. The getters read straight from
 * the controls, so there is no second copy of the values to keep in step.
 */
import type { Node } from '#engine/core/Node';
import { EditBox } from '#engine/text/EditBox';
import { Toggle } from '#engine/ui/Toggle';
import { TeamEditMode } from '#game/constants/team/TeamEditMode';
import type { TeamCreationWindowVO } from '#game/model/team/vo/TeamCreationWindowVO';
import { Event } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { setLabel } from '#game/view/vl/label/setLabel';
import { TeamCreationScreenViewLogic } from './TeamCreationScreenViewLogic';

/**
 * Out of 255, so about 71 percent.
 */
const DISABLED_OPACITY = 180;

/** The wizard's first screen: name, description, and who may join. */
export class TeamCreationInfoScreenViewLogic extends TeamCreationScreenViewLogic {
  private readonly nameBox = this.viewData.requireComponent(EditBox, 'NameBox');
  private readonly descriptionBox = this.viewData.requireComponent(EditBox, 'DescriptionBox');
  private readonly levelBox = this.viewData.requireComponent(EditBox, 'LevelBox');
  private readonly noLimits = this.viewData.requireComponent(Toggle, 'NoLimitsToggle');
  private readonly closedToggle = this.viewData.requireComponent(Toggle, 'AccessLimitedToggle');
  private readonly error = this.viewData.require('ErrorLabel');
  /** What the level box held before "no limits" emptied it. */
  private rememberedLevel: string;

  constructor(node: Node, data: TeamCreationWindowVO) {
    super(node);
    const isUpdate = data.mode === TeamEditMode.UPDATE;
    setLabel(
      node,
      'Title',
      I18n.get(isUpdate ? 'popup.teamCreation.info.updateTitle' : 'popup.teamCreation.info.title'),
    );
    const league = setLabel(
      node,
      'LeagueLabel',
      I18n.get('popup.teamCreation.info.startLeague', { value: data.startLeague ?? '' }),
    );
    league.node.active = data.startLeague !== null;
    Object.assign(this.nameBox, { maxLength: data.maxNameLength, string: data.defaultName ?? '' });
    Object.assign(this.descriptionBox, { maxLength: data.maxDescriptionLength, string: data.defaultDescription ?? '' });
    this.closedToggle.isChecked = data.defaultAccessLimited;
    this.noLimits.isChecked = data.defaultLevelLimit === null;
    this.rememberedLevel = `${data.defaultLevelLimit ?? ''}`;
    // The toggle has no listener yet, so this call brings the level box in line with it and hides
    // the error label. It needs rememberedLevel to be set first.
    this.onNoLimitsToggled();

    // The access toggle gets no listener because it has no part in readyToContinue.
    for (const { node } of [this.nameBox, this.descriptionBox, this.levelBox])
      node.on(EditBox.TEXT_CHANGED, this.onEdited, this);
    this.noLimits.node.on(Toggle.TOGGLED, this.onNoLimitsToggled, this);
  }

  get name(): string {
    return this.nameBox.string;
  }

  get description(): string {
    return this.descriptionBox.string;
  }

  get levelLimit(): number | null {
    // Null means no limit. An empty box would give 0, a state in which readyToContinue is false.
    return this.noLimits.isChecked ? null : Number(this.levelBox.string);
  }

  get accessLimited(): boolean {
    return this.closedToggle.isChecked;
  }

  override get readyToContinue(): boolean {
    const hasLevel = this.noLimits.isChecked || this.levelBox.string !== '';
    return this.name.trim() !== '' && this.description.trim() !== '' && hasLevel && !this.error.active;
  }

  /** It stays, and the screen is not ready, until something is edited. */
  showStringsError(): void {
    this.setError(true);
  }

  private onNoLimitsToggled(): void {
    const { levelBox } = this;
    const isLimited = !this.noLimits.isChecked;
    if (!isLimited) this.rememberedLevel = levelBox.string;
    // With 12 in the box, ticking "no limits" remembers "12" and empties it; unticking puts "12"
    // back. A remembered "0" or empty text fails the test and leaves the box empty, so a level
    // must be typed.
    levelBox.string = isLimited && Number(this.rememberedLevel) > 0 ? this.rememberedLevel : '';
    levelBox.placeholder = isLimited ? I18n.get('popup.teamCreation.info.fieldLevel') : '-';
    levelBox.enabled = isLimited;
    levelBox.node.opacity = isLimited ? 255 : DISABLED_OPACITY;
    this.onEdited();
  }

  private onEdited(): void {
    this.setError(false);
  }

  private setError(isShown: boolean): void {
    this.error.active = isShown;
    this.dispatchEvent(new Event(TeamCreationScreenViewLogic.READY_STATE_UPDATED));
  }
}
