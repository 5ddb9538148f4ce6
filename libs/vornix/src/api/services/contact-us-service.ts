import { Service, wholeAnswer } from "./service";

/** The contact form. */
export class ContactUsService extends Service {
  submitContactUsRequest(request: object, token?: string | null) {
    return this.call("POST CONTACT_US", {
      token,
      body: request,
      read: wholeAnswer<{ statusCode?: number }>,
    });
  }
}
