/**
 * Names a scene mediator to remove; both view flags default to true.
 */
export class RemoveSceneMediatorVO {
  constructor(
    readonly name: string,
    readonly destroyView = true,
    readonly freeView = true,
  ) {}
}
