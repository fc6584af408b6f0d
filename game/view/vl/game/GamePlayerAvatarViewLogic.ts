import { Easing } from '@tweenjs/tween.js';
import { TweenChain, tween } from '#engine/animation/TweenChain';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { GamePlayerAvatarVO } from '#game/model/game/vo/GamePlayerAvatarVO';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { ResourceLoader } from '#game/view/ResourceLoader';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { tweenTo } from '#game/view/vl/actions/viewSteps';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import type { Footprint } from './keepApart';

enum Frame {
  TEAM_MATE,
  OPPONENT,
  ME,
}

const EASE = { ease: 'quadInOut' } as const;
/** The card with the name above it and the marker below. */
const ROOM = { width: 108, height: 138 };
const VERSUS_LABEL_SECONDS = 0.5;

/** A name keeps its size when its card shrinks. */
const legible = (cardScale: number) => 1 / Math.min(1, cardScale);

/** One player on the pitch. It shares its record with the field, and drags its followers along. */
export class GamePlayerAvatarViewLogic extends ViewLogic {
  static readonly COMMON_SCALE = 1;
  static readonly SMALL_SCALE = 0.8;
  static readonly MY_PLAYER_SCALE = 1.18;
  static readonly VERSUS_PLAYER_SCALE = 1.2;
  static readonly TWEEN_DURATION = 1000;
  static readonly EMOJI_X = 47;
  static readonly VERSUS_LABEL_X = 75;

  /** None until a column takes the avatar in. */
  columnId = -1;
  /** Something other than its column has moved it, so the next placement moves it even within its slot. */
  positionModified = false;
  /** Where its column, or a versus, would have it stand, were there no neighbours. */
  place: Point = { x: 0, y: 0 };

  private readonly card = this.viewData.require('ScaleContainer');
  private readonly nameLabel = this.card.require('NameLabel');
  private readonly versusLabel = this.card.require('VersusLabel');
  private readonly picture = new AvatarLoader(this.card.require('Avatar'), this.card.require('Premium'));
  private readonly emoji = new ResourceLoader(this.card.require('Emoji'));
  private readonly followers: Node[] = [];
  private walk: ViewAction | undefined;
  private walkTarget: Point | undefined;

  /** @param isLeft its team plays from the left end */
  constructor(
    node: Node,
    readonly isLeft: boolean,
    private data: GamePlayerAvatarVO,
  ) {
    super(node);
    this.versusLabel.active = false;
    this.versusLabel.x = this.facing * GamePlayerAvatarViewLogic.VERSUS_LABEL_X;
    this.emoji.getNode().x = this.facing * GamePlayerAvatarViewLogic.EMOJI_X;
    this.setData(data);
  }

  get id(): string {
    return this.data.userId;
  }

  get isMe(): boolean {
    return this.data.isMe ?? false;
  }

  get isMyTeam(): boolean {
    return this.data.isMyTeam;
  }

  get score(): number {
    return this.data.score;
  }

  get position(): Point {
    return this.viewData.position;
  }
  set position(point: Point) {
    for (const node of [this.viewData, ...this.followers]) node.setPosition(point.x, point.y);
  }

  get x(): number {
    return this.viewData.x;
  }
  set x(x: number) {
    this.position = { x, y: this.y };
  }

  get y(): number {
    return this.viewData.y;
  }
  set y(y: number) {
    this.position = { x: this.x, y };
  }

  get scale(): number {
    return this.card.scale;
  }
  set scale(value: number) {
    TweenChain.stopAllOf(this.card);
    TweenChain.stopAllOf(this.nameLabel);
    this.card.scale = value;
    this.nameLabel.scale = legible(value);
  }

  /** Where it stands, or will stand when it has arrived. */
  get zSortPosition(): Point {
    return this.walkTarget ?? this.position;
  }

  /** What it takes up in its place. */
  get footprint(): Footprint {
    const scale = this.getNormalScale();
    return { x: this.place.x, y: this.place.y, width: ROOM.width * scale, height: ROOM.height * scale };
  }

  getNormalScale(): number {
    return this.isMe ? GamePlayerAvatarViewLogic.MY_PLAYER_SCALE : GamePlayerAvatarViewLogic.COMMON_SCALE;
  }

  getSmallScale(): number {
    return this.isMe ? GamePlayerAvatarViewLogic.MY_PLAYER_SCALE : GamePlayerAvatarViewLogic.SMALL_SCALE;
  }

  getVersusScale(): number {
    return GamePlayerAvatarViewLogic.VERSUS_PLAYER_SCALE;
  }

  getBallTarget(): Point {
    return this.card.require('BallTarget').position;
  }

  getVersusTargetWorld(): Point {
    const { x, y } = this.viewData.require('VersusTarget');
    return this.viewData.toWorld({ x: this.facing * x, y });
  }

  setData(data: GamePlayerAvatarVO): void {
    this.data = data;
    const { card, isMe } = this;
    this.scale = this.getNormalScale();
    this.picture.load(data.avatar);
    setLabel(card, 'NameLabel', data.name);
    const side = data.isMyTeam ? Frame.TEAM_MATE : Frame.OPPONENT;
    card.requireComponent(MultiSpriteComponent, 'Frame').selectedSprite = isMe ? Frame.ME : side;
    card.require('MyMarker').active = isMe;
    this.setOnline(data.online ?? false);
    this.setEmoji(data.emoji);
  }

  setOnline(online: boolean): void {
    this.data.online = online;
    this.card.require('OnlineMarker').active = online;
  }

  setEmoji(emoji: number | undefined): void {
    this.data.emoji = emoji;
    this.emoji.loadResource(emoji == null ? undefined : AssetsNames.getGameEmoji(emoji));
  }

  updateScore(distance: number): void {
    this.data.score = distance;
  }

  /** Ends a walk, whose callback is then not called. */
  jumpTo(point: Point): void {
    this.walk?.stop();
    this.walkTarget = undefined;
    this.position = point;
  }

  /** Takes the place of a walk under way, whose callback is then not called. */
  tweenPositionTo({ x, y }: Point, onArrival?: () => void): void {
    this.walk?.stop();
    this.walkTarget = { x, y };
    const { TWEEN_DURATION } = GamePlayerAvatarViewLogic;
    this.walk = tweenTo(this, { x, y }, TWEEN_DURATION, Easing.Quadratic.InOut);
    this.walk.play(() => {
      this.walkTarget = undefined;
      onArrival?.();
    });
  }

  tweenScaleTo(scale: number): void {
    const sizes: [Node, number][] = [
      [this.card, scale],
      [this.nameLabel, legible(scale)],
    ];
    for (const [node, size] of sizes) {
      TweenChain.stopAllOf(node);
      tween(node)
        .to(GamePlayerAvatarViewLogic.TWEEN_DURATION / 1000, { scale: size }, EASE)
        .start();
    }
  }

  setFollower(node: Node): void {
    this.followers.push(node);
  }

  removeFollower(node: Node): void {
    const index = this.followers.indexOf(node);
    if (index >= 0) this.followers.splice(index, 1);
  }

  showVersusLabel(): void {
    this.versusLabel.active = true;
    this.versusLabel.scale = 0;
    this.scaleVersusLabel(1).start();
  }

  hideVersusLabel(): void {
    this.scaleVersusLabel(0)
      .call(() => {
        this.versusLabel.active = false;
      })
      .start();
  }

  /** The node may go on to show another player, so nothing is left running on it. */
  override free(): void {
    super.free();
    for (const node of [this.card, this.nameLabel, this.versusLabel]) TweenChain.stopAllOf(node);
  }

  private get facing(): number {
    return this.isLeft ? 1 : -1;
  }

  private scaleVersusLabel(scale: number): TweenChain<Node> {
    TweenChain.stopAllOf(this.versusLabel);
    return tween(this.versusLabel).to(VERSUS_LABEL_SECONDS, { scale }, EASE);
  }
}
