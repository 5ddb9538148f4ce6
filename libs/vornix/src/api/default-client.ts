import axios from "axios";
import rateLimit from "axios-rate-limit";

/**
 * The HTTP client for retries and driving distances. Its rate limit keeps them from flooding a
 * server.
 */
export const defaultClient = rateLimit(axios.create(), { maxRPS: 3 });
