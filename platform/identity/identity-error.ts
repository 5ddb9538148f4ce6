/**
 * A failed sign-in, with the provider's error code, such as "access_denied", or one of the client's
 * own.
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
