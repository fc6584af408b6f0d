export interface Notification<Body = unknown> {
  readonly name: string;
  readonly body: Body;
  readonly type?: string;
}

/**
 * What each name carries. A feature adds its own beside its names; a name without a body needs no line.
 *
 *     declare module '#engine/framework/Notification' {
 *       interface Bodies { [ScoreNotifications.SET_VISIBLE]: boolean }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: only an interface can be added to from elsewhere
export interface Bodies {}

/** A name that is known only at run time, such as one kept in a record, may carry anything. */
export type BodyOf<Name extends string> = string extends Name
  ? unknown
  : Name extends keyof Bodies
    ? Bodies[Name]
    : undefined;

/** What follows the name in a call that sends it. */
export type BodyArgument<Name extends string> =
  undefined extends BodyOf<Name> ? [body?: BodyOf<Name>] : [body: BodyOf<Name>];

export type NotificationArguments<Name extends string> = [...BodyArgument<Name>, type?: string];
