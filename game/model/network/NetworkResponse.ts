import type { NetworkError } from './NetworkError';

/** The outcome of one exchange. It has failed exactly when `errorData` is set. */
export interface NetworkResponse<Data = unknown> {
  responseData?: Data;
  errorData?: NetworkError;
}
