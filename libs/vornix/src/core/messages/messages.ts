import { action, computed, observable, observableRef } from "mobx";
import { parseErrors } from "vornix/api/services/cart/commerce-errors";
import { actionWrite } from "../action-write";
import { Base, type Store } from "../base";
import type { DialogOptions } from "./dialog-options";
import type { MessagesInterface } from "./messages-interface";

interface DialogContent {
  title?: string | null;
  subTitles?: (string | null | undefined)[] | null;
  additionalMessages?: string[] | null;
  options?: DialogOptions | null;
  dialogueCode?: string | null;
}

/** The content of the app's error dialog and success dialog, which stores open here. */
export class Messages extends Base implements Store, MessagesInterface {
  @observable accessor _showErrorDialog = false;
  @observable accessor _showSuccessDialog = false;
  @observable accessor _suppressErrorDialog = false;
  @observableRef accessor _options: DialogOptions | null | undefined;
  @observable accessor _title: string | null | undefined;
  @observableRef accessor _subTitles: DialogContent["subTitles"];
  @observableRef accessor _additionalMessages: string[] | null | undefined;
  @observable accessor _showDateTimeSelection: boolean | null | undefined;
  @observable accessor _showLeadTimeRadioSelection: boolean | null | undefined;
  @observable accessor _dialogueCode: string | null = null;

  /** The number of the latest dialog, to tell dialogs with equal texts apart. */
  dialogNumber = 0;
  private optionsTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(readonly rootStore: unknown) {
    super();
  }

  setupReactions() {}
  async init() {}
  async refresh() {}
  async reset() {}

  /** An error dialog that is requested while errors are suppressed opens afterwards. */
  @computed get showErrorDialog() {
    return !this._suppressErrorDialog && this._showErrorDialog;
  }

  @actionWrite set showErrorDialog(show: boolean) {
    this._showErrorDialog = show;
    clearTimeout(this.optionsTimer);
    // Delayed, so that the dialog keeps its buttons while it closes.
    if (!show) this.optionsTimer = setTimeout(() => this.forgetOptions());
  }

  @computed get showSuccessDialog() {
    return this._showSuccessDialog;
  }

  @actionWrite set showSuccessDialog(show: boolean) {
    this._showSuccessDialog = show;
    if (!show) this._options = undefined;
  }

  @computed get supressErrorDialog() {
    return this._suppressErrorDialog;
  }

  @actionWrite set supressErrorDialog(suppress: boolean) {
    this._suppressErrorDialog = suppress;
  }

  get dialogOptions() {
    return this._options;
  }
  get title() {
    return this._title;
  }
  get subTitles() {
    return this._subTitles;
  }
  get additionalMessages() {
    return this._additionalMessages;
  }
  get dialogueCode() {
    return this._dialogueCode;
  }
  get showDateTimeSelection() {
    return Boolean(this._showDateTimeSelection);
  }
  get showLeadTimeRadioSelection() {
    return Boolean(this._showLeadTimeRadioSelection);
  }

  @computed get customButtonsConfigured() {
    return Boolean(this._options?.okBtnText || this._options?.cancelBtnText);
  }

  @action showError(
    title?: string | null,
    subTitle?: string | null,
    additionalMessages?: string[] | null,
    options?: DialogOptions | null,
    showDateTimeSelection: boolean | null = false,
    showLeadTimeRadioSelection: boolean | null = false,
    dialogueCode: string | null = null,
  ) {
    this.fill({ title, subTitles: [subTitle], additionalMessages, options, dialogueCode });
    this._showDateTimeSelection = showDateTimeSelection;
    this._showLeadTimeRadioSelection = showLeadTimeRadioSelection;
    this._showErrorDialog = true;
  }

  /** Shows the messages of a server's error. */
  @action showErrorMessage(
    title: string,
    failure: unknown,
    options?: DialogOptions | null,
    dialogueCode: string | null = null,
  ) {
    const errors = parseErrors(failure);
    const descriptions = errors?.faults?.map(({ faultDescription = "" }) => faultDescription);
    const unavailable = errors?.unAvailableItems?.map(({ displayName = "" }) => displayName);
    this.showError(title, null, unavailable ?? [], options, false, false, dialogueCode);
    this._subTitles = descriptions?.flatMap((text) => text.split("|")) ?? [];
  }

  @action showSuccess(
    title?: string | null,
    subTitle?: string | null,
    additionalMessages?: string[] | null,
    options?: DialogOptions | null,
    dialogueCode: string | null = null,
  ) {
    this.fill({ title, subTitles: [subTitle], additionalMessages, options, dialogueCode });
    this._showSuccessDialog = true;
  }

  private fill(content: DialogContent) {
    // A button of the closing dialog may have opened this one, whose options must stay.
    clearTimeout(this.optionsTimer);
    this.dialogNumber += 1;
    this._title = content.title;
    this._subTitles = content.subTitles;
    this._additionalMessages = content.additionalMessages;
    this._options = content.options;
    this._dialogueCode = content.dialogueCode ?? null;
  }

  @action private forgetOptions() {
    this._options = undefined;
  }
}
