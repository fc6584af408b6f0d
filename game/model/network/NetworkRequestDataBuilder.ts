export class NetworkRequestDataBuilder {
  /** Absent members are left out; null ones are written. */
  buildData(body: object): string {
    return JSON.stringify(body);
  }
}
