/** Thrown by a route to answer with this status and `{ statusCode, message }`. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}
