/** A failed sign-in: by the provider's own code, such as "access_denied", or one of the client's. */
export class IdentityError extends Error {
  constructor(
    readonly errorCode: string,
    readonly error_description?: string,
  ) {
    super(error_description ?? errorCode);
    this.name = errorCode;
  }
}
