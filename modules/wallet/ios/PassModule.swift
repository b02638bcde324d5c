import ExpoModulesCore
import PassKit

internal final class UnreadablePassException: Exception {
  override var reason: String {
    "The wallet can't read this pass"
  }
}

internal final class MissingPageException: Exception {
  override var reason: String {
    "The app shows no page that could ask for the pass"
  }
}

/// Offers the plan's passes to the wallet of an iPhone.
public final class PassModule: Module {
  /// The wallet's window doesn't hold on to whoever listens to it.
  private var question: PassQuestion?

  public func definition() -> ModuleDefinition {
    Name("PassModule")

    AsyncFunction("canSavePass") { () -> Bool in
      return PKAddPassesViewController.canAddPasses()
    }

    AsyncFunction("savePass") { (content: String, promise: Promise) in
      guard let data = Data(base64Encoded: content, options: .ignoreUnknownCharacters),
        let pass = try? PKPass(data: data),
        let window = PKAddPassesViewController(pass: pass)
      else {
        throw UnreadablePassException()
      }
      guard let page = self.appContext?.utilities?.currentViewController() else {
        throw MissingPageException()
      }
      let question = PassQuestion { [weak self] in
        self?.question = nil
        promise.resolve(PKPassLibrary().containsPass(pass))
      }
      self.question = question
      window.delegate = question
      window.presentationController?.delegate = question
      page.present(window, animated: true)
    }
    .runOnQueue(.main)
  }
}

/// Hears when the member has decided, or has pulled the window away.
private final class PassQuestion: NSObject, PKAddPassesViewControllerDelegate,
  UIAdaptivePresentationControllerDelegate {
  private let onEnd: () -> Void

  init(onEnd: @escaping () -> Void) {
    self.onEnd = onEnd
  }

  func addPassesViewControllerDidFinish(_ controller: PKAddPassesViewController) {
    controller.dismiss(animated: true, completion: onEnd)
  }

  func presentationControllerDidDismiss(_ presentationController: UIPresentationController) {
    onEnd()
  }
}
