/** Carries the record that becomes a request's JSON body. */
export class RequestParamsProvider<Params extends object = object> {
  constructor(private readonly params: Params) {}

  getParams(): Params {
    return this.params;
  }
}
