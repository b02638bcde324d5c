import ExpoModulesCore
import UIKit

/// Keeps what a member reads out of the list of open apps: there the app looks as it does when it starts.
public final class CoverSubscriber: ExpoAppDelegateSubscriber {
  private var covers: [UIView] = []

  /// The picture for that list is taken as soon as this returns.
  public func applicationDidEnterBackground(_ application: UIApplication) {
    uncover()
    let windows = application.connectedScenes.compactMap { $0 as? UIWindowScene }.flatMap(\.windows)
    covers = windows.map { window in
      let cover = makeCover()
      cover.frame = window.bounds
      cover.autoresizingMask = [.flexibleWidth, .flexibleHeight]
      window.addSubview(cover)
      return cover
    }
  }

  public func applicationWillEnterForeground(_ application: UIApplication) {
    uncover()
  }

  private func uncover() {
    covers.forEach { $0.removeFromSuperview() }
    covers = []
  }

  private func makeCover() -> UIView {
    let name = Bundle.main.object(forInfoDictionaryKey: "UILaunchStoryboardName") as? String ?? "SplashScreen"
    if Bundle.main.path(forResource: name, ofType: "storyboardc") != nil,
      let view = UIStoryboard(name: name, bundle: nil).instantiateInitialViewController()?.view {
      return view
    }
    let view = UIView()
    view.backgroundColor = .systemBackground
    return view
  }
}
