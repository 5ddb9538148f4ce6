/* The pages about private dining in one place, for the web site. */
export { RequestFlow as PrivateDiningRequestFlow } from "vornix/features/private-dining/web/request/request-flow";
