/**
 * A failed sign-in. `errorCode` is the provider's code or one of the app's, such as
 * "network_error".
 */
export class IdentityError extends Error {
  constructor(
    readonly errorCode: string,
    readonly error_description?: string,
  ) {
    super(error_description ?? errorCode);
    this.name = errorCode;
  }
}
