import ApiServices from "vornix/api/api-services";

/** In the preview, shows the sandbox's page with the same path. */
export const WebForm = ({ address }: { address: string }) => (
  <iframe
    src={ApiServices.Config.getDefaultAPIPrefix() + new URL(address).pathname}
    style={{ border: 0, flex: 1 }}
    title="Web page"
  />
);
