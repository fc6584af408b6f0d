/** Which of the optional ways to log in this build offers. */
export class LoadingSceneLoginVO {
  constructor(
    readonly debugLoginAvailable = false,
    readonly appleLoginAvailable = false,
  ) {}
}
