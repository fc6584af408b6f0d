/*
 * Holds the record of one line in a ranking, writes its rank and name, and reports a tap with the
 * record's id. The record arrives through setData, and until then the getters answer with neutral
 * values. Parts of the prefab are looked up through getters that subclasses can override.
 */
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import type { AbstractLeaderboardLineViewVO } from '#game/model/leaderboard/vo/AbstractLeaderboardLineViewVO';
import { Event, eventName } from '#game/utils/Event';
import { DynamicScrollItemViewLogic } from '../scroll/DynamicScrollItemViewLogic';

/** Base of a ranking's line. One whose prefab is built otherwise replaces the four lookups. */
export abstract class AbstractLeaderboardLineViewLogic<
  Data extends AbstractLeaderboardLineViewVO = AbstractLeaderboardLineViewVO,
> extends DynamicScrollItemViewLogic {
  static readonly INFO_CLICKED = eventName<string>('infoClicked');

  private _data: Data | undefined;

  constructor(node: Node) {
    super(node);
    // Runs before the fields of a subclass exist, so an override of buttonNode must not rely on
    // them.
    if (this.buttonNode) this.onTap(this.buttonNode, this.askForInfo);
  }

  get data(): Data | undefined {
    return this._data;
  }

  get id(): string | undefined {
    return this._data?.id;
  }

  /**
   * 0 until there is data.
   */
  get rank(): number {
    return this._data?.rank ?? 0;
  }

  get isMy(): boolean {
    return this._data?.isMy ?? false;
  }

  setData(data: Data): void {
    this._data = data;
    if (this.frame) this.frame.active = data.isMy;
    this.rankLabel.string = String(data.rank);
    this.nameLabel.string = data.name;
  }

  protected get buttonNode(): Node | undefined {
    return this.viewData.find('Center');
  }

  protected get frame(): Node | undefined {
    return this.viewData.find('Frame');
  }

  protected get rankLabel(): Label {
    return this.viewData.requireComponent(Label, 'Left/LabelRank');
  }

  protected get nameLabel(): Label {
    return this.viewData.requireComponent(Label, 'Center/LabelName');
  }

  private askForInfo(): void {
    // A tap before the first setData has no id to send and is dropped.
    if (this.id !== undefined) this.dispatchEvent(new Event(AbstractLeaderboardLineViewLogic.INFO_CLICKED, this.id));
  }
}
