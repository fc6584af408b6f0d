export interface Notification<Body = unknown> {
  readonly name: string;
  readonly body: Body;
  readonly type?: string;
}
