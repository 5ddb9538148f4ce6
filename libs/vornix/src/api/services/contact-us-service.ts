import { Service, type Token, wholeResponse } from "./service";

export class ContactUsService extends Service {
  submitContactUsRequest(request: object, token?: Token) {
    return this.call("POST CONTACT_US", {
      notIdempotent: true,
      token,
      body: request,
      read: wholeResponse<{ statusCode?: number }>,
    });
  }
}
